import { format } from 'date-fns/format';
import { StyleSheet, Text, View } from 'react-native';
import type { LoggedRequest } from '@/shared/api/requestLog';
import { getUrlHost } from '@/shared/lib/urls';
import { COLORS, PressableOpacity, Typography } from '@/shared/ui';
import { type Outcome, outcomeOf, titleOf } from './describeRequest';

export const outcomeColor: Record<Outcome, string> = {
  running: COLORS.Text.Info,
  answered: COLORS.Text.Success,
  failed: COLORS.Text.Error,
};

export const resultOf = ({ status, failure, duration }: LoggedRequest): string =>
  duration === undefined ? '…' : `${status ?? (failure && 'no answer')} · ${duration} ms`;

type Props = { request: LoggedRequest; onPress: () => void };

export function RequestRow({ request, onPress }: Props) {
  const { method, url, startedAt } = request;
  const color = outcomeColor[outcomeOf(request)];
  return (
    <PressableOpacity
      accessibilityLabel={`${titleOf(request)}, ${resultOf(request)}`}
      onPress={onPress}
      style={[styles.row, { borderStartColor: color }]}
      testID="networkLogs.request"
    >
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.title}>
          {titleOf(request)}
        </Text>
        <Text style={[styles.detail, { color }]}>{resultOf(request)}</Text>
      </View>
      <View style={styles.line}>
        <Text numberOfLines={1} style={[styles.detail, styles.host]}>
          {method} {getUrlHost(url)}
        </Text>
        <Text style={styles.detail}>{format(startedAt, 'HH:mm:ss')}</Text>
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: 4,
    padding: 12,
    borderRadius: 8,
    borderStartWidth: 3,
    backgroundColor: COLORS.Background.Card,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { ...Typography.TitleBold, flex: 1, color: COLORS.Text.Primary },
  detail: { ...Typography.Info, color: COLORS.Text.Info },
  host: { flex: 1 },
});
