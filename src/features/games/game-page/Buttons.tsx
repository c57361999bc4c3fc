import { StyleSheet, View } from 'react-native';
import { type GameV2, playDemo, playGame, useDemoAllowed } from '@/entities/games';
import { useAuth } from '@/entities/session';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType } from '@/shared/ui';

/** The ways to start the game. For a visitor it starts after the sign-in. */
export function Buttons({ game }: { game: GameV2 }) {
  const { t } = useTranslation('gameScreen');
  const isAuth = useAuth((state) => state.isAuth);
  const hasDemo = useDemoAllowed(game);
  return (
    <View style={styles.row}>
      {hasDemo && (
        <Button
          type={ButtonType.Secondary}
          title={t('demo')}
          onPress={() => playDemo(game)}
          containerStyle={styles.button}
          testID="game-screen.demo"
        />
      )}
      <Button
        title={t(isAuth ? 'play' : 'signIn')}
        onPress={() => playGame(game)}
        containerStyle={styles.button}
        testID="game-screen.play"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 16 },
  button: { flex: 1 },
});
