import { NavigationContainer } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AppConfig } from '@/shared/config';
import { GestureRoot } from '@/shared/platform/gestures';
import { KeyboardProvider } from '@/shared/platform/keyboard';
import { COLORS, SkeletonProvider, ToastHost, Typography } from '@/shared/ui';
import { sections } from './sections';

type Props = {
  /** Name of the section to show first; the list of sections without it. */
  section?: string;
};

/** Every kit component in every state, in development builds only. Look here first after a change to the kit. */
export const Gallery = (props: Props) => (
  <GestureRoot style={styles.screen}>
    <SkeletonProvider>
      <SafeAreaProvider>
        <KeyboardProvider>
          <NavigationContainer>
            <Pages {...props} />
          </NavigationContainer>
        </KeyboardProvider>
        <ToastHost />
      </SafeAreaProvider>
    </SkeletonProvider>
  </GestureRoot>
);

function Pages({ section: first }: Props) {
  const [section, onOpen] = useState(first);
  const shown = sections.find(({ name }) => name === section);
  if (shown?.isScreen) return shown.render();
  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        {shown && (
          <Pressable role="button" testID="gallery.back" onPress={() => onOpen(undefined)}>
            <Text style={styles.back}>‹ Gallery</Text>
          </Pressable>
        )}
        <Text role="heading" style={styles.title}>
          {shown?.title ?? 'Gallery'}
        </Text>
        <Text style={styles.brand}>{AppConfig.THEME || 'orvane'}</Text>
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        {shown
          ? shown.render()
          : sections.map(({ name, title }) => (
              <Pressable
                key={name}
                role="link"
                testID={`gallery.${name}`}
                style={styles.row}
                onPress={() => onOpen(name)}
              >
                <Text style={styles.rowText}>{title}</Text>
              </Pressable>
            ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.Background.Main },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    backgroundColor: COLORS.Background.Header,
  },
  title: { ...Typography.Headline2Bold, flex: 1, color: COLORS.Text.Primary },
  back: { ...Typography.BodyRegular, color: COLORS.Text.Brand },
  brand: { ...Typography.Info, color: COLORS.Text.Info },
  content: { padding: 16, gap: 12 },
  row: { padding: 16, borderRadius: 8, backgroundColor: COLORS.Background.Body },
  rowText: { ...Typography.BodyRegular, color: COLORS.Text.Primary },
});
