import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { shareRequestLog, useRequestLog } from '@/shared/api/requestLog';
import { Button, ButtonType, COLORS, EmptyComponent, showToastError } from '@/shared/ui';
import { RequestDetails } from './RequestDetails';
import { RequestRow } from './RequestRow';

const shareLog = () => void shareRequestLog().catch(() => showToastError('The log could not be shared'));

/** What the application has asked its servers, newest first. A tool for developers and testers, in English only. */
export function NetworkLogs() {
  const { bottom } = useSafeAreaInsets();
  const requests = useRequestLog((state) => state.requests);
  const [openedId, setOpenedId] = useState<number>();
  return (
    <View style={styles.screen}>
      <FlatList
        data={requests}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <RequestRow request={item} onPress={() => setOpenedId(item.id)} />}
        ListEmptyComponent={<EmptyComponent title="No requests yet" />}
        contentContainerStyle={styles.list}
      />
      <View style={[styles.footer, { paddingBottom: 16 + bottom }]}>
        <Button
          type={ButtonType.Main}
          title="Export"
          disabled={requests.length === 0}
          onPress={shareLog}
          testID="networkLogs.export"
        />
      </View>
      <RequestDetails
        request={requests.find(({ id }) => id === openedId)}
        onClose={() => setOpenedId(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.Background.Main },
  list: { flexGrow: 1, gap: 8, padding: 16 },
  footer: { paddingTop: 16, paddingHorizontal: 16, backgroundColor: COLORS.Background.Black },
});
