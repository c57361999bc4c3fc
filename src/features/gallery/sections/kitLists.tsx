import { useState } from 'react';
import { FlatList, ScrollView, StyleSheet, Text } from 'react-native';
import { CategoryTitleRow, ProviderSelector } from '@/entities/games';
import { AppConfig } from '@/shared/config';
import {
  AdditionalHeader,
  COLORS,
  DocumentsIcon,
  Panel,
  RefreshControl,
  SeparatedList,
  SeparatedListItem,
  SupportIcon,
  snapping,
  TextWidth,
  Typography,
} from '@/shared/ui';
import type { GallerySection } from '../types';
import { State } from './State';

const pictures = `${new URL(AppConfig.APOLLO_URL).origin}/pictures`;
const CARD = 240;
const snap = snapping({ interval: CARD + 8, inset: 16 });
const numbers = Array.from({ length: 12 }, (_, index) => index + 1);

function Refreshable() {
  const [times, setTimes] = useState(0);
  const [refreshing, setRefreshing] = useState(false);
  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => {
      setRefreshing(false);
      setTimes((before) => before + 1);
    }, 1000);
  };
  return (
    <ScrollView
      style={styles.list}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
      testID="kit.refresh"
    >
      {numbers.map((number) => (
        <Text key={number} style={styles.text}>
          Обновлено {times} раз, строка {number}
        </Text>
      ))}
    </ScrollView>
  );
}

function Measured() {
  const [width, setWidth] = useState(0);
  return (
    <Text style={styles.text}>
      <TextWidth text={'Бегущая строка '.repeat(20)} style={styles.text} onWidth={setWidth} />
      {Math.round(width)} points on one line
    </Text>
  );
}

export const kitLists: GallerySection = {
  name: 'kit-lists',
  title: 'Headers, titles, strips, pull to refresh',
  render: () => (
    <>
      <State name="Title bars" style={styles.wide}>
        <AdditionalHeader title="Регистрация" testID="kit.header" />
        <AdditionalHeader title="История транзакций за весь период" withFilter />
        <AdditionalHeader title="Wypłaty" withFilter isFilterOpened />
        <AdditionalHeader title="Bez powrotu" withBackBtn={false} />
      </State>
      <State name="Category titles: without an icon, vector, pixels" style={styles.column}>
        <CategoryTitleRow title="Популярные игры с очень длинным названием категории" />
        <CategoryTitleRow title="Gry na żywo" iconUrl={`${pictures}/icon/live.svg`} />
        <CategoryTitleRow title="Sloty" iconUrl={`${pictures}/motif/cherries.png`} iconSize={32} />
      </State>
      <State name="Providers, with and without search" style={styles.column}>
        <ProviderSelector onSearchPress={() => {}} onProvidersPress={() => {}} />
        <ProviderSelector withoutSearch title="Провайдеры" onProvidersPress={() => {}} />
      </State>
      <State name="Rows that lead somewhere" style={styles.column}>
        <SeparatedList
          data={[
            { title: 'Документы', icon: <DocumentsIcon />, onPress: () => {} },
            {
              title: 'Odpowiedzialna gra, limity wpłat i przerwy w grze na wszystkich urządzeniach',
              additionalInfo: 'Ustaw limity, zanim zaczniesz grać o prawdziwe pieniądze w naszym kasynie',
              icon: <SupportIcon width={20} height={20} />,
              onPress: () => {},
            },
            { title: 'Without an icon, leads nowhere' },
          ]}
        />
        <SeparatedListItem title="Сама по себе" additionalInfo="Вторая строка" onPress={() => {}} />
      </State>
      <State name="A strip that comes to rest at its cards" style={styles.wide}>
        <FlatList
          horizontal
          data={numbers}
          {...snap.list}
          contentContainerStyle={styles.strip}
          showsHorizontalScrollIndicator={false}
          renderItem={({ item }) => (
            <Panel containerStyle={[styles.card, snap.item]}>
              <Text style={styles.text}>{item}</Text>
            </Panel>
          )}
          testID="kit.strip"
        />
      </State>
      <State name="Pull to refresh">
        <Refreshable />
      </State>
      <State name="Width of a text">
        <Measured />
      </State>
    </>
  ),
};

const styles = StyleSheet.create({
  column: { gap: 8 },
  wide: { marginHorizontal: -16 },
  strip: { gap: 8, paddingHorizontal: 16 },
  card: { width: CARD },
  list: { height: 160, backgroundColor: COLORS.Background.Body },
  text: { ...Typography.BodyRegular, padding: 8, color: COLORS.Text.Primary },
});
