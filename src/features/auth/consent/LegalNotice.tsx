import { Text } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { type LegalPageName, useLegalPages } from './useLegalPages';

/** Tells users that they accept the legal texts by continuing, and links to the texts. */
export function LegalNotice({ size = 12 }: { size?: number }) {
  const { colors } = useThemeContext();
  const { locale } = useLanguageContext().t;
  const pages = useLegalPages();
  const link = (name: LegalPageName) => (
    <Text role="link" size={size} weight="bold" onPress={pages[name].open}>
      {pages[name].title}
    </Text>
  );
  // In some languages the sentence ends with the last link.
  const ending = locale.clarification_text_4 && ` ${locale.clarification_text_4}`;

  return (
    <Text size={size} color={colors.textLight}>
      {locale.clarification_text_1} {link('dataNotice')}
      {locale.clarification_text_2} {link('terms')} {locale.and} {link('privacy')}
      {ending}.
    </Text>
  );
}
