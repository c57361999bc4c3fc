import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { COLORS, FailedPlaceholder, type Load, Skeleton, Typography } from '@/shared/ui';

type Props<Method> = {
  title: string;
  load: Load<readonly Method[]> & { isRefetching: boolean };
  emptyText: string;
  renderMethod: (method: Method) => ReactNode;
  /** Shown below the methods once they have loaded. */
  footer?: ReactNode;
  testID: string;
};

/** One kind of payment methods, also when the player has none of it yet. */
export function PaymentMethodsSection<Method>(props: Props<Method>) {
  const { title, load, emptyText, renderMethod, footer, testID } = props;
  return (
    <View style={styles.section} testID={testID}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {load.data ? (
        <>
          {load.data.map(renderMethod)}
          {load.data.length === 0 && (
            <View style={styles.empty}>
              <Text style={styles.emptyText}>{emptyText}</Text>
            </View>
          )}
          {footer}
        </>
      ) : load.loading || load.isRefetching ? (
        <CardSkeleton />
      ) : (
        <FailedPlaceholder onRetry={() => void load.refetch().catch(() => {})} testID={`${testID}.error`}>
          <CardSkeleton />
        </FailedPlaceholder>
      )}
    </View>
  );
}

const CardSkeleton = () => <Skeleton height={132} borderRadius={16} />;

/** Shown until it is known which kinds the market has. */
export const PaymentsSkeleton = () => (
  <View style={styles.skeleton} testID="payments.skeleton">
    {['accounts', 'cards'].map((kind) => (
      <View key={kind} style={styles.section}>
        <Skeleton width={120} height={20} />
        <CardSkeleton />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 12 },
  skeleton: { gap: 24 },
  title: { ...Typography.Headline3Bold, color: COLORS.Text.Primary },
  empty: {
    minHeight: 48,
    justifyContent: 'center',
    padding: 12,
    borderRadius: 16,
    backgroundColor: COLORS.Background.Card,
  },
  emptyText: { ...Typography.BodyRegular, color: COLORS.Text.Info, textAlign: 'center' },
});
