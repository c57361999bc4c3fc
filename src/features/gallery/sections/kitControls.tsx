import { useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  Checkbox,
  LabeledInput,
  ProcessingBadge,
  ProgressBar,
  StepProgress,
  SwitchSelector,
  Tag,
  TagType,
  TimerIcon,
  ToggleSwitch,
} from '@/shared/ui';
import type { GallerySection } from '../types';
import { State } from './State';

const options = (...titles: string[]) => titles.map((title) => ({ title, value: title }));
const few = options('Пароль', 'Одноразовый код', 'E-mail');
const many = options(
  'Limity wpłat',
  'Przerwa',
  'Samowykluczenie',
  'Ограничения',
  'Rzeczywistość',
  'Historia',
);

function Toggles() {
  const [isOn, setOn] = useState(false);
  return (
    <State name="Check box and switch: live, on, disabled" style={styles.row}>
      <Checkbox
        checked={isOn}
        onChange={() => setOn(!isOn)}
        accessibilityLabel="Agree"
        testID="kit.checkbox"
      />
      <Checkbox checked accessibilityLabel="Agree" />
      <ToggleSwitch value={isOn} onValueChange={setOn} accessibilityLabel="Limits" testID="kit.toggle" />
      <ToggleSwitch value accessibilityLabel="Limits" />
      <ToggleSwitch value disabled accessibilityLabel="Limits" />
      <ToggleSwitch value={false} disabled accessibilityLabel="Limits" />
    </State>
  );
}

export const kitControls: GallerySection = {
  name: 'kit-controls',
  title: 'Switches, tags, progress, values',
  render: () => (
    <>
      <Toggles />
      <State name="Switch selector">
        <SwitchSelector states={few} onChange={() => {}} testID="kit.switch" />
      </State>
      <State name="Starts at the third, disabled">
        <SwitchSelector states={few} onChange={() => {}} initialStateIndex={2} disabled />
      </State>
      <State name="Scrollable, starts at the fifth" style={styles.wide}>
        <SwitchSelector
          states={many}
          onChange={() => {}}
          initialStateIndex={4}
          scrollable
          testID="kit.strip"
        />
      </State>
      <State name="Tags" style={styles.row}>
        <Tag text="Base" type={TagType.Base} />
        <Tag text="Profile" type={TagType.Profile} />
        <Tag text="Подтверждено" />
        <Tag text="02:15:33" leftIcon={<TimerIcon />} color="rgba(25, 26, 31, 0.4)" />
      </State>
      <State name="Progress 0, 35, 100; step 1 of 2" style={styles.column}>
        <ProgressBar />
        <ProgressBar percents={35} />
        <ProgressBar percents={100} />
        <StepProgress total={2} current={1} />
      </State>
      <State name="Labelled values" style={styles.column}>
        <LabeledInput label="Дата рождения" value="31.01.1990" />
        <LabeledInput
          label="E-mail"
          value="player@example.com"
          rightComponent={<ProcessingBadge />}
          isFocused
        />
        <LabeledInput value="Bez etykiety" rightComponent={<ProcessingBadge />} disabled />
        <LabeledInput label="Телефон" value="+254 712 345678" isBtnVisible btnTitle="Подтвердить" />
        <LabeledInput
          label="Поле с очень длинным названием"
          value="Очень длинное значение, которое не помещается в строку"
          numberOfLines={1}
          ellipsizeMode="tail"
        />
      </State>
    </>
  ),
};

const styles = StyleSheet.create({
  column: { gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  wide: { marginHorizontal: -16 },
});
