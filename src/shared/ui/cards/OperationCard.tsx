import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { dateStringToFormatDate, dateStringToFormatTime } from '@/shared/lib/dates';
import { COLORS, Typography, useRowWrap } from '../theme';
import { Panel } from './Panel';

type Props = {
  idTitle?: string;
  id?: string | number;
  createdAt?: string | null;
  /** The middle section. */
  MainDataComponent?: ReactNode;
  amount?: string | number;
  rightFooterText?: string;
  rightFooterTextColor?: string;
  rightFooterAccessory?: ReactNode;
  /** Drawn in place of the whole footer. */
  FooterComponent?: ReactNode;
  footerDot?: boolean;
  testID?: string;
  accessibilityLabel?: string;
};

/** One entry of a history: what it was, when, and what came of it. */
export function OperationCard(props: Props) {
  const { idTitle, id, createdAt, testID } = props;
  const part = (name: string) => testID && `${testID}.${name}`;
  const wrap = useRowWrap();
  return (
    <Panel
      padding={8}
      divided
      withDot={props.footerDot}
      dotColor={COLORS.Background.Black}
      testID={testID}
      accessibilityLabel={props.accessibilityLabel}
    >
      <View style={styles.header} testID={part('header.container')}>
        <View style={[styles.number, wrap]} testID={part('header.container.header.number.container')}>
          <Text style={styles.muted} testID={part('id.label')}>
            {idTitle}:
          </Text>
          <Text style={styles.id} testID={part('id.value')}>
            {id}
          </Text>
        </View>
        <View style={styles.date} testID={part('date.container')}>
          <Text style={styles.muted} testID={part('date')}>
            {dateStringToFormatDate(createdAt, { withoutYear: true })}
          </Text>
          <Text style={styles.muted} testID={part('time')}>
            {dateStringToFormatTime(createdAt)}
          </Text>
        </View>
      </View>
      <View style={styles.middle}>{props.MainDataComponent}</View>
      {props.FooterComponent ?? <Footer {...props} part={part} />}
    </Panel>
  );
}

type FooterProps = Props & { part: (name: string) => string | undefined };

function Footer({ amount = 0, rightFooterText, rightFooterAccessory, part, ...props }: FooterProps) {
  const { t } = useTranslation('bets');
  const color = props.rightFooterTextColor ?? COLORS.Gray[60];
  return (
    <View style={styles.footer} testID={part('footer.container')}>
      <View style={[styles.amount, useRowWrap()]} testID={part('amount.container')}>
        <Text style={styles.muted} testID={part('amount.label')}>
          {t('amount')}:{' '}
        </Text>
        <Text style={styles.amountValue} testID={part('amount.value')}>
          {amount}
        </Text>
      </View>
      <View style={styles.status}>
        <Text style={[styles.muted, { color }]} testID={part('footer.rightText')}>
          {rightFooterText}
        </Text>
        {rightFooterAccessory}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // What does not fit beside the rest moves below it.
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 8,
    paddingBottom: 8,
  },
  number: { flexDirection: 'row', flexShrink: 1, columnGap: 4 },
  id: { ...Typography.Info, flexShrink: 1, color: COLORS.Text.Primary },
  date: { flexDirection: 'row', gap: 8, marginLeft: 'auto' },
  muted: { ...Typography.Info, color: COLORS.Gray[60] },
  middle: { paddingVertical: 8 },
  footer: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 8,
    paddingTop: 8,
  },
  amount: { flexDirection: 'row', alignItems: 'flex-end', flexShrink: 1 },
  amountValue: { ...Typography.TitleBold, color: COLORS.Text.Primary },
  status: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 4, marginLeft: 'auto' },
});
