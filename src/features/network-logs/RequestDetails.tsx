import { Platform, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { LoggedRequest } from '@/shared/api/requestLog';
import { CloseButton, COLORS, CustomModal, Typography } from '@/shared/ui';
import { outcomeOf, readBody, titleOf } from './describeRequest';
import { outcomeColor, resultOf } from './RequestRow';

const lines = (headers: Record<string, string> = {}) =>
  Object.entries(headers)
    .map((header) => header.join(': '))
    .join('\n');

type Props = { request: LoggedRequest | undefined; onClose: () => void };

export function RequestDetails({ request, onClose }: Props) {
  const { data, operation } = readBody(request?.requestBody);
  return (
    <CustomModal
      isVisible={request !== undefined}
      label={request ? titleOf(request) : ''}
      onClose={onClose}
      scrolls={false}
    >
      {request && (
        <>
          <View style={styles.header}>
            <View style={styles.heading}>
              <Text role="heading" style={styles.title}>
                {titleOf(request)}
              </Text>
              <Text style={[styles.result, { color: outcomeColor[outcomeOf(request)] }]}>
                {resultOf(request)}
              </Text>
            </View>
            <CloseButton onPress={onClose} testID="networkLogs.details.close" />
          </View>
          <ScrollView contentContainerStyle={styles.parts}>
            <Part title="Address" text={`${request.method} ${request.url}`} />
            <Part title="No answer" text={request.failure} />
            <Part title="Request" text={data} />
            <Part title="Response" text={readBody(request.responseBody?.()).data} />
            <Part title="Operation" text={operation} />
            <Part title="Request headers" text={lines(request.requestHeaders)} />
            <Part title="Response headers" text={lines(request.responseHeaders)} />
          </ScrollView>
        </>
      )}
    </CustomModal>
  );
}

const Part = ({ title, text }: { title: string; text?: string }) =>
  text ? (
    <View style={styles.part}>
      <Text style={styles.partTitle}>{title}</Text>
      <Text selectable style={styles.text}>
        {text}
      </Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, padding: 16 },
  heading: { flex: 1, gap: 4 },
  title: { ...Typography.Headline3Bold, color: COLORS.Text.Primary },
  result: { ...Typography.Info },
  parts: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  part: { gap: 6 },
  partTitle: { ...Typography.TitleBold, color: COLORS.Text.Brand },
  text: {
    padding: 12,
    borderRadius: 8,
    backgroundColor: COLORS.Background.Main,
    color: COLORS.Text.Primary,
    fontSize: 12,
    lineHeight: 18,
    fontFamily: Platform.select({ ios: 'Menlo', default: 'monospace' }),
  },
});
