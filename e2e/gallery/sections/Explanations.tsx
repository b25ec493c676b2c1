/*
 * Shows the components that explain things: a tooltip menu, Markdown, one info box per kind, a
 * help modal and a general modal. `content` and `modal` decide which modal is open, and the
 * buttons set them. Callbacks of the tooltip and the general modal append words to `events`, which
 * is printed joined by commas, so the order in which they fired can be read from the page.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Button, Icon, InfoBox, InformationBoxModal, Markdown, Modal, Text, Tooltip } from '@/components';
import type { InformationBoxItem } from '@/core/records/informationBox';

/**
 * Backslashes are doubled because a template literal consumes one: `8\\.4` reaches Markdown as
 * `8\.4`, an escaped dot. The backticks around 112,000 are escaped so that they don't end the
 * literal.
 */
const answer = `## Prices in Kadıköy
The "average" flat costs **8\\.4 million** lira -- *up 12%* in a year\\. See [the report](https://example.com)\\.

- Moda: \`112,000\` per m²
- Fenerbahçe, where the sea view raises prices well above the rest of the district

| Year | Change |
| --- | --- |
| 2024 | 31% |`;

/**
 * The texts mix two kinds of markup, ** and <b>, and the second list leaves out listType, unlike
 * the numbered one.
 */
const help: InformationBoxItem[] = [
  { type: 'icon', name: 'bulb' },
  { type: 'title', title: 'Gross area' },
  { type: 'infobox', boxType: 'info', text: 'It is written in the **title deed**.' },
  { type: 'paragraph', text: 'The gross area <b>includes</b> these parts of the home:' },
  { type: 'list', listType: 'numbered', items: ['The **walls**', 'Balconies and terraces'] },
  { type: 'divider' },
  { type: 'list', items: ['Shared stairs are left out'] },
];

export default function Explanations() {
  const [events, setEvents] = useState<string[]>([]);
  // Null means closed, so one state holds both what the help shows and whether it is open.
  const [content, setContent] = useState<InformationBoxItem[] | null>(null);
  // Undefined means closed. Both other values open the same modal; 'locked' also sets
  // disableClose.
  const [modal, setModal] = useState<'free' | 'locked'>();
  // Builds on the earlier array instead of a captured one, so two events in the same update are
  // both kept: "request" then "close" prints as "request,close".
  const note = (event: string) => setEvents((earlier) => [...earlier, event]);

  // Among the tooltip's options only "Share" has an onSelect, so it is the only one that can add
  // to the log.
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 10 }}>
      <Tooltip
        label="Operations"
        style={{ alignSelf: 'flex-end' }}
        options={[
          { label: 'Share', icon: 'share', onSelect: () => note('share') },
          { type: 'divider' },
          { type: 'option', label: '' },
          { label: 'Delete', icon: 'trash' },
        ]}
      >
        <Icon name="menu-dots-vertical" />
      </Tooltip>
      <Markdown>{answer}</Markdown>
      {(['danger', 'warning', 'success', 'link', 'default'] as const).map((type) => (
        <InfoBox key={type} type={type} message={`A box of the kind **${type}**.`} containerStyle={{ marginTop: 0 }} />
      ))}
      <Button onPress={() => setContent(help)}>Help</Button>
      <Button onPress={() => setModal('free')}>Modal</Button>
      <Button onPress={() => setModal('locked')}>Locked modal</Button>
      <Text testID="events">{events.join()}</Text>
      <InformationBoxModal content={content} onClose={() => setContent(null)} />
      <Modal
        title="Notes"
        visible={modal !== undefined}
        setIsModalVisible={() => setModal(undefined)}
        showClose
        disableClose={modal === 'locked'}
        onClose={() => note('close')}
        onCloseRequest={() => note('request')}
        onFilter={() => note('confirm')}
      >
        <Text>First</Text>
        <Text>Second</Text>
      </Modal>
    </ScrollView>
  );
}
