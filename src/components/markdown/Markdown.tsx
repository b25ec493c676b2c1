import { useLanguageContext } from '@/contexts';
import { clipboard } from '@/platform/clipboard';
import { Tooltip } from '../info/Tooltip';
import { MarkdownBlocks } from './MarkdownBlocks';
import { parseMarkdown } from './parseMarkdown';
import { plainText } from './plainText';

interface MarkdownProps {
  children: string;
  size?: number;
  color?: string;
}

/** Formatted text. A long press offers to copy it without its markup. */
export function Markdown({ children, size = 15, color }: MarkdownProps) {
  const { t } = useLanguageContext();
  const copy = { label: t.locale.copy, size: 15, onSelect: () => clipboard.setString(plainText(children)) };

  return (
    <Tooltip options={[copy]} position="bottom" triggerOnLongPress>
      <MarkdownBlocks blocks={parseMarkdown(children)} size={size} color={color} />
    </Tooltip>
  );
}
