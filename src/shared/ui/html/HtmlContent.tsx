import { memo, startTransition, useEffect, useState } from 'react';
import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { CheckmarkIcon } from '../icons';
import { followLink } from '../links';
import { useAspectRatio } from '../picture';
import { COLORS, Typography } from '../theme';
import { cutHtml } from './cutHtml';
import type { HtmlRun } from './htmlRuns';
import { type HtmlStyle, type HtmlTagsStyles, htmlTagsStyles, inherit } from './htmlStyles';
import { type HtmlBlock, type HtmlLook, layoutHtml } from './layoutHtml';
import { cleanHtml, parseHtml } from './parseHtml';

type Props = Partial<Pick<HtmlLook, 'ignoredTags' | 'checklistMarkerLeft'>> & {
  html: string;
  /** Merged into body text in the primary colour. */
  baseStyle?: HtmlStyle;
  /** Entries replace those of `htmlTagsStyles` tag by tag. */
  tagsStyles?: HtmlTagsStyles;
  /** Renders only the first characters of the text. */
  maxLength?: number;
  /** False renders links as plain text. */
  withLinks?: boolean;
  /** Whether the text grows with the system's font size. */
  allowFontScaling?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const BODY: HtmlStyle = { ...Typography.BodyRegular, color: COLORS.Text.Primary };
const NO_TAGS: readonly string[] = [];
const PLAIN_LINKS: HtmlTagsStyles = { a: {} };

/** More than a screen holds. The rest follows in growing batches that can be interrupted by touches. */
const FIRST_BLOCKS = 24;

/**
 * Renders HTML of the server with the application's text styles; its links open as application links. Of a long text
 * the first screenful appears at once and the rest right after. Put it into something that scrolls.
 */
export function HtmlContent({
  html,
  baseStyle,
  tagsStyles,
  ignoredTags = NO_TAGS,
  checklistMarkerLeft = 16,
  maxLength,
  withLinks = true,
  allowFontScaling,
  style,
  testID,
}: Props) {
  const nodes = parseHtml(cleanHtml(html));
  const blocks = layoutHtml(maxLength === undefined ? nodes : cutHtml(nodes, maxLength), {
    baseStyle: baseStyle ? inherit(BODY, baseStyle) : BODY,
    tagsStyles: { ...htmlTagsStyles, ...(!withLinks && PLAIN_LINKS), ...tagsStyles },
    ignoredTags,
    checklistMarkerLeft,
  });

  return (
    <View style={style} testID={testID}>
      <Blocks blocks={blocks} withLinks={withLinks} allowFontScaling={allowFontScaling} />
    </View>
  );
}

type LookProps = { withLinks: boolean; allowFontScaling: boolean | undefined };

/** A separate component, so that its progress does not lay out the text again. */
function Blocks({ blocks, ...look }: LookProps & { blocks: readonly HtmlBlock[] }) {
  const [drawn, setDrawn] = useState(FIRST_BLOCKS);
  useEffect(() => {
    if (drawn < blocks.length) startTransition(() => setDrawn(drawn * 2));
  }, [drawn, blocks.length]);

  return blocks.slice(0, drawn).map((block, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: blocks have no identity but their place
    <Block key={index} block={block} {...look} />
  ));
}

// Memoised by hand: each batch re-renders the list, and finished blocks must not render again.
const Block = memo(function BlockContent({ block, ...props }: LookProps & { block: HtmlBlock }) {
  if (block.kind === 'image') return <HtmlImage uri={block.uri} label={block.label} />;
  if (block.kind === 'text') {
    return (
      <Text
        allowFontScaling={props.allowFontScaling}
        role={block.isHeading ? 'heading' : undefined}
        style={block.style}
      >
        {block.runs.map((run, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: runs have no identity but their place
          <Run key={index} run={run} withLinks={props.withLinks} />
        ))}
      </Text>
    );
  }
  const content = block.blocks.map((inner, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: as above
    <Block key={index} block={inner} {...props} />
  ));
  if (block.kind !== 'item') return <View style={block.style}>{content}</View>;
  if ('text' in block.marker) {
    const { marker, left, text, style } = block;
    // With a large font a number needs more room, so the text moves aside.
    return (
      <View style={[style, styles.numbered, { paddingLeft: left }]}>
        <Text
          allowFontScaling={props.allowFontScaling}
          style={[text, styles.number, { minWidth: Number(style.paddingLeft) - left }]}
        >
          {marker.text}
        </Text>
        <View style={styles.beside}>{content}</View>
      </View>
    );
  }
  return (
    <View style={block.style}>
      <CheckmarkIcon
        color={block.marker.checked ? COLORS.Text.Brand : COLORS.Icons.Primary}
        style={[styles.check, { left: block.left }]}
        testID="html.checklist.marker.android"
      />
      {content}
    </View>
  );
});

function Run({ run: { text, run, href }, withLinks }: { run: HtmlRun; withLinks: boolean }) {
  if (href && withLinks) {
    return (
      <Text role="link" onPress={() => followLink(href)} style={run}>
        {text}
      </Text>
    );
  }
  return run ? <Text style={run}>{text}</Text> : text;
}

/** A picture as wide as the text, in its own shape once that is known. */
function HtmlImage({ uri, label }: { uri: string; label: string | undefined }) {
  const [aspectRatio, onLoad] = useAspectRatio(uri);
  return (
    <Image
      source={{ uri }}
      accessibilityLabel={label}
      onLoad={onLoad}
      resizeMode="contain"
      style={[styles.image, aspectRatio ? { aspectRatio } : styles.unknownImage]}
    />
  );
}

const styles = StyleSheet.create({
  numbered: { flexDirection: 'row' },
  number: { paddingRight: 4, textDecorationLine: 'none' },
  beside: { flex: 1 },
  check: { position: 'absolute', top: 4 },
  image: { width: '100%', marginBottom: 10 },
  unknownImage: { height: 1 },
});
