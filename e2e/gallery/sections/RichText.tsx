/*
 * Gives HtmlView and RichTextEditor HTML that contains scripts, and logs their callbacks as lines
 * of text. The scripts would set document.title, so a changed title shows that one of them ran.
 * The editor's HTML is kept in `note`, and the button switches the theme while both components are
 * mounted.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Button, HtmlView, RichTextEditor, Text } from '@/components';
import { useThemeContext } from '@/contexts';
import { settings } from '@/core/settings';

/**
 * Appears in two links of the article: as the start of the first address, but only inside the
 * query of the second. Telling them apart takes more than finding this text somewhere in the
 * address.
 */
const site = settings.productionWebsiteUrl;
/**
 * Encoding is needed because the raw quotes would end the src attribute that this is placed in.
 */
const picture = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg"><rect width="200" height="100" fill="teal"/></svg>')}`;

/**
 * The escapes keep the backticks and the dollar brace as literal characters, so the paragraph
 * holds them as text and no variable `four` is looked up.
 */
const article = `<h2>Prices in spring</h2>
<p style="color: red">Rents rose by \`\${four}\` percent.</p>
<script>document.title = 'attacked'</script>
<img alt="Chart" width="200" height="100" src="${picture}" onload="document.title = 'attacked'">
<form action="https://elsewhere.example"><input type="password"><button>Sign in</button></form>
<p><a href="${site}/en/blog/rents"><b>Earlier article</b></a></p>
<p><a href="https://elsewhere.example/?from=${site}/en">Another site</a></p>`;

export default function RichText() {
  const { setThemeMenu } = useThemeContext();
  const [events, setEvents] = useState<string[]>([]);
  const [note, setNote] = useState('<p>Sea view<script>document.title = "attacked"</script></p>');
  const log = (event: string) => setEvents((earlier) => [...earlier, event]);

  // Events are only ever appended, so the index is a stable key for each line.
  return (
    <ScrollView contentContainerStyle={{ gap: 16, padding: 16 }}>
      <HtmlView
        html={article}
        accessibilityLabel="Article"
        placeholder={<Text>Loading</Text>}
        onLink={(url, type) => log(`${type} ${url}`)}
        onScrollEnabledChange={(isEnabled) => log(`scroll ${isEnabled}`)}
      />
      <RichTextEditor
        value={note}
        accessibilityLabel="Notes"
        maxLength={40}
        onChange={(html) => {
          // Returns the editor's own output to it as `value`; the line after it logs the same
          // string, markup included.
          setNote(html);
          log(`send ${html}`);
        }}
      />
      <Button onPress={() => setThemeMenu('dark')}>Dark</Button>
      {events.map((event, index) => (
        <Text key={index} testID="event">
          {event}
        </Text>
      ))}
    </ScrollView>
  );
}
