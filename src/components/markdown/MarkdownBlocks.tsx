import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { useThemeContext } from '@/contexts';
import { Divider } from '../primitives/Divider';
import { Text } from '../primitives/Text';
import { italicStyle } from '../styles/fonts';
import type { Block, Run } from './parseMarkdown';

/** The sizes of headings relative to the body text, from the first level down. */
const HEADING_SCALES = [1.5, 1.3, 1.15];

interface TextLook {
  size: number;
  color?: string;
}

export function MarkdownBlocks({ blocks, gap = 10, ...look }: TextLook & { blocks: Block[]; gap?: number }) {
  return (
    <View style={[styles.blocks, { gap }]}>
      {blocks.map((block, index) => (
        <MarkdownBlock key={index} block={block} {...look} />
      ))}
    </View>
  );
}

function MarkdownBlock({ block, ...look }: TextLook & { block: Block }) {
  const { colors } = useThemeContext();
  const border = { borderColor: colors.border };

  switch (block.type) {
    case 'paragraph':
      return <Runs runs={block.runs} {...look} />;
    case 'heading':
      return <Runs runs={block.runs} color={look.color} size={look.size * (HEADING_SCALES[block.depth - 1] ?? 1)} />;
    case 'list':
      return (
        <View role="list" style={styles.list}>
          {block.items.map(({ marker, blocks }, index) => (
            <View key={index} role="listitem" style={styles.item}>
              <Runs runs={[{ text: marker }]} {...look} />
              <MarkdownBlocks blocks={blocks} gap={4} {...look} />
            </View>
          ))}
        </View>
      );
    case 'quote':
      return (
        <View style={[styles.quote, border]}>
          <MarkdownBlocks blocks={block.blocks} {...look} />
        </View>
      );
    case 'code':
      return (
        <View style={[styles.codeBlock, { backgroundColor: colors.iconBackground }]}>
          <Text size={look.size - 2} style={styles.code}>
            {block.text}
          </Text>
        </View>
      );
    case 'table':
      return (
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          <View role="table" style={[styles.table, border]}>
            {block.rows.map((cells, row) => (
              <View key={row} role="row" style={[styles.row, row > 0 && styles.laterRow, border]}>
                {cells.map((runs, column) => (
                  <View key={column} role="cell" style={styles.cell}>
                    <Runs runs={runs} color={look.color} size={look.size - 1} />
                  </View>
                ))}
              </View>
            ))}
          </View>
        </ScrollView>
      );
    case 'rule':
      return <Divider color={colors.border} />;
  }
}

function Runs({ runs, size, color }: TextLook & { runs: Run[] }) {
  const { colors } = useThemeContext();

  return (
    <Text size={size} color={color} style={{ lineHeight: Math.round(size * 1.4) }}>
      {runs.map(({ text, isBold, isItalic, isStruck, isCode }, index) =>
        isBold || isItalic || isStruck || isCode ? (
          <Text
            key={index}
            size={size}
            color={color}
            weight={isBold ? 'bold' : 'regular'}
            style={[
              isItalic && !isBold && italicStyle,
              isStruck && styles.struck,
              isCode && [styles.code, { color: colors.text, backgroundColor: colors.iconBackground }],
            ]}
          >
            {text}
          </Text>
        ) : (
          text
        ),
      )}
    </Text>
  );
}

const styles = StyleSheet.create({
  blocks: { flexShrink: 1 },
  list: { gap: 4 },
  item: { flexDirection: 'row', gap: 8, paddingLeft: 4 },
  quote: { borderLeftWidth: 3, paddingLeft: 10 },
  codeBlock: { padding: 10, borderRadius: 8 },
  code: { fontFamily: Platform.select({ ios: 'Menlo', default: 'monospace' }) },
  struck: { textDecorationLine: 'line-through' },
  table: { borderWidth: 1, borderRadius: 8 },
  row: { flexDirection: 'row' },
  laterRow: { borderTopWidth: 1 },
  cell: { width: 120, padding: 8 },
});
