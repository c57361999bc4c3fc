import { StyleSheet, View } from 'react-native';
import { CodeEntryCard, RequiredConfirmationCard } from '@/entities/confirmation';
import { SelfExclusionErrorBlock } from '@/entities/profile';
import { OtpDeliveryMethod } from '@/shared/api/federated';
import {
  EmptyComponent,
  ErrorBlock,
  ErrorPlaceholder,
  ErrorScreen,
  ErrorScreenImageType,
  ErrorScreenType,
} from '@/shared/ui';
import type { GallerySection } from '../types';
import { State } from './State';

const refuse = async () => {
  throw new Error('Неверный код');
};

export const kitCodes: GallerySection = {
  name: 'kit-codes',
  title: 'One-time codes, notices, failures',
  render: () => (
    <>
      <State name="Code card, its market not yet known">
        <CodeEntryCard
          source="919876543210"
          submitButtonTitle="Подтвердить"
          onSubmit={refuse}
          onResendCode={async () => {}}
          otpDelivery={{ deliveryMethod: OtpDeliveryMethod.Messenger, onSwitch: async () => {} }}
          testID="kit.code"
        />
      </State>
      <State name="Expired after a second">
        <CodeEntryCard
          source="player@example.com"
          submitButtonTitle="Potwierdź"
          initialTimerSeconds={1}
          onSubmit={refuse}
          onResendCode={async () => {}}
        />
      </State>
      <State name="Self-exclusion">
        <CodeEntryCard
          source="player@example.com"
          submitButtonTitle="Potwierdź"
          onSubmit={refuse}
          onResendCode={refuse}
          selfExclusionDetails={{ excludedUntil: '2030-05-07' }}
        />
      </State>
      <State name="Notices" style={styles.column}>
        <ErrorBlock text="Слишком много попыток." contactSupport />
        <SelfExclusionErrorBlock details={{ permanent: true }} />
      </State>
      <State name="Contact to confirm first" style={styles.column}>
        <RequiredConfirmationCard type="phone" nextType={null} />
        <RequiredConfirmationCard type="email" nextType="phone" purpose="withdrawal" />
      </State>
      <State name="Failed content" style={styles.failed}>
        <ErrorPlaceholder title="Акции" error={{ message: 'HTTP 503' }} />
      </State>
      <State name="Empty list">
        <EmptyComponent title="Nie masz jeszcze żadnych transakcji. Wpłać depozyt, aby zacząć grać." />
      </State>
      <State name="Failed screens" style={styles.screens}>
        <View style={styles.screen}>
          <ErrorScreen title="Giełda" header="Strona niedostępna" info="Wróć później." />
        </View>
        <View style={styles.screen}>
          <ErrorScreen
            type={ErrorScreenType.TwoButton}
            imageType={ErrorScreenImageType.Error}
            title="Служба поддержки"
            header="Не удалось открыть чат со службой поддержки"
            info="Проверьте подключение к интернету и попробуйте ещё раз через несколько минут."
          />
        </View>
        <View style={styles.screen}>
          <ErrorScreen imageType={ErrorScreenImageType.Warning} header="Content coming soon" />
        </View>
      </State>
    </>
  ),
};

const styles = StyleSheet.create({
  column: { gap: 8 },
  failed: { height: 260 },
  screens: { gap: 16, marginHorizontal: -16 },
  screen: { height: 520 },
});
