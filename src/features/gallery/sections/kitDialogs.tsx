import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { VerificationRequiredModal } from '@/entities/payment-methods';
import { NoDepositsWithdrawalModal } from '@/entities/withdrawals';
import {
  Button,
  ButtonType,
  COLORS,
  CustomModal,
  FilterPanel,
  HomeIcon,
  Input,
  QuickActionButton,
  Sheet,
  SupportIcon,
  showToastError,
  showToastSuccess,
  showToastWarning,
  Typography,
} from '@/shared/ui';
import type { GallerySection } from '../types';
import { State } from './State';

const LONG =
  'Nie udało się otworzyć strony płatności. Sprawdź połączenie z internetem i spróbuj ponownie za kilka minut. ';
const NAMES = ['sheet', 'bottom', 'custom', 'tall', 'no_accounts', 'under_review', 'no-deposits'];

/** Applying the sheet opens a dialog above it, and that one another: back closes them one by one. */
function Layers() {
  const [opened, setOpened] = useState<readonly string[]>([]);
  const open = (name: string) => () => setOpened([...opened, name]);
  const close = () => setOpened(opened.slice(0, -1));
  const isOpen = (name: string) => opened.includes(name);
  return (
    <State name="A sheet, dialogs" style={styles.column}>
      {NAMES.map((name) => (
        <Button
          key={name}
          type={ButtonType.Secondary}
          title={name}
          onPress={open(name)}
          testID={`kit.open.${name}`}
        />
      ))}
      <FilterPanel
        isVisible={isOpen('sheet')}
        filters={[{ title: 'Ожидает', value: 'pending' }]}
        withoutDatePicker
        onConfirm={open('custom')}
        onClose={close}
        testID="kit.sheet"
      />
      <CustomModal isVisible={isOpen('custom') || isOpen('tall')} label="A dialog" onClose={close}>
        <View style={styles.content} testID="kit.dialog">
          <Text style={styles.text}>{isOpen('tall') ? LONG.repeat(20) : LONG}</Text>
          <Input placeholder="Type here" />
          <Button title="Toast" onPress={() => showToastError(LONG)} testID="kit.dialog.toast" />
          <Button title="Another" onPress={open('no-deposits')} testID="kit.dialog.another" />
        </View>
      </CustomModal>
      <Sheet
        isVisible={isOpen('bottom')}
        onClose={close}
        title="Выберите способ оплаты"
        footer={<Button title="Potwierdź" onPress={close} testID="kit.bottom.confirm" />}
        testID="kit.bottom"
      >
        <Text style={styles.text}>{LONG.repeat(8)}</Text>
      </Sheet>
      <VerificationRequiredModal
        isVisible={isOpen('no_accounts') || isOpen('under_review')}
        variant={isOpen('under_review') ? 'under_review' : 'no_accounts'}
        onClose={close}
        onContinue={close}
      />
      <NoDepositsWithdrawalModal isVisible={isOpen('no-deposits')} onClose={close} />
    </State>
  );
}

export const kitDialogs: GallerySection = {
  name: 'kit-dialogs',
  title: 'Toasts, dialogs, sheets',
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
      <Layers />
    </>
  ),
};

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

export const kitQuickActions: GallerySection = {
  name: 'kit-quick-actions',
  title: 'Quick actions over a game',
  isScreen: true,
  render: () => (
    <View style={styles.game}>
      <QuickActionButton items={actions} testID="kit.quick" />
    </View>
  ),
};

const styles = StyleSheet.create({
  column: { gap: 8 },
  content: { gap: 16, padding: 16 },
  text: { ...Typography.BodyRegular, color: COLORS.Text.Primary },
  game: { flex: 1, backgroundColor: COLORS.Background.Body },
});
