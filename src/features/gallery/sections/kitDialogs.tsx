import { useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { Button, ButtonType } from '@/shared/ui/button';
import { HomeIcon, SupportIcon } from '@/shared/ui/icons';
import { CustomModal, NoDepositsWithdrawalModal, VerificationRequiredModal } from '@/shared/ui/modal';
import { QuickActionButton } from '@/shared/ui/quick-action';
import { COLORS, Typography } from '@/shared/ui/theme';
import { showToastError, showToastSuccess, showToastWarning } from '@/shared/ui/toast';
import type { GallerySection } from '../types';
import { State } from './State';

const LONG =
  'Nie udało się otworzyć strony płatności. Sprawdź połączenie z internetem i spróbuj ponownie za kilka minut. ';
const NAMES = ['custom', 'tall', 'no_accounts', 'under_review', 'no-deposits'];

function Dialogs() {
  const [open, setOpen] = useState('');
  const close = () => setOpen('');
  return (
    <State name="Dialogs" style={styles.column}>
      {NAMES.map((name) => (
        <Button
          key={name}
          type={ButtonType.Secondary}
          title={name}
          onPress={() => setOpen(name)}
          testID={`kit.dialog.${name}`}
        />
      ))}
      <CustomModal isVisible={open === 'custom' || open === 'tall'} onClose={close}>
        <View style={styles.content}>
          <Text style={styles.text}>{open === 'tall' ? LONG.repeat(20) : LONG}</Text>
          <TextInput placeholder="Type here" style={styles.text} />
          <Button title="Toast" onPress={() => showToastError(LONG)} testID="kit.dialog.toast" />
        </View>
      </CustomModal>
      <VerificationRequiredModal
        isVisible={open === 'no_accounts' || open === 'under_review'}
        variant={open === 'under_review' ? 'under_review' : 'no_accounts'}
        onClose={close}
        onContinue={close}
      />
      <NoDepositsWithdrawalModal isVisible={open === 'no-deposits'} onClose={close} />
    </State>
  );
}

const say = (label: string) => () => showToastSuccess(label);

const actions = [
  { id: 'home', label: 'На главную', icon: <HomeIcon />, onPress: say('home') },
  {
    id: 'support',
    label: 'Поддержка',
    icon: <SupportIcon fill={COLORS.Icons.Primary} />,
    onPress: say('support'),
  },
  [
    { id: 'sign-in', label: 'Войти', type: ButtonType.Secondary, onPress: say('sign in') },
    { id: 'sign-up', label: 'Регистрация', onPress: say('sign up') },
  ],
];

export const kitDialogs: GallerySection = {
  name: 'kit-dialogs',
  title: 'Toasts, dialogs, quick actions',
  render: () => (
    <>
      <State name="Toasts" style={styles.column}>
        <Button title="Error" onPress={() => showToastError(LONG)} testID="kit.toast.error" />
        <Button
          title="Success"
          onPress={() => showToastSuccess('QR-код сохранён')}
          testID="kit.toast.success"
        />
        <Button
          title="Warning"
          onPress={() => showToastWarning('Сессия завершается')}
          testID="kit.toast.warning"
        />
      </State>
      <Dialogs />
      <State name="Quick actions over a screen" style={styles.screen}>
        <QuickActionButton items={actions} testID="kit.quick" />
      </State>
    </>
  ),
};

const styles = StyleSheet.create({
  column: { gap: 8 },
  content: { gap: 16, padding: 16 },
  text: { ...Typography.BodyRegular, color: COLORS.Text.Primary },
  screen: { height: 400, marginHorizontal: -16, backgroundColor: COLORS.Background.Body },
});
