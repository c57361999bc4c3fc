import { StyleSheet } from 'react-native';
import { Button, ButtonType, ProfileIcon } from '@/shared/ui';
import type { GallerySection } from '../types';
import { State } from './State';

const LONG = 'Подтвердить номер телефона и продолжить регистрацию с бонусом на первый депозит';
const GRADIENT = { colors: ['#00FFD9', '#005047'] };

const types = {
  'No type': undefined,
  Main: ButtonType.Main,
  Secondary: ButtonType.Secondary,
  SecondaryGray: ButtonType.SecondaryGray,
  Link: ButtonType.Link,
};

export const kitButtons: GallerySection = {
  name: 'kit-buttons',
  title: 'Buttons',
  render: () => (
    <>
      {Object.entries(types).map(([name, type]) => (
        <State key={name} name={`${name}: normal, icon, disabled, loading, long`} style={styles.column}>
          <Button type={type} title="Deposit" testID={`button.${name}`} />
          <Button type={type} title="Deposit" icon={<ProfileIcon />} />
          <Button type={type} title="Deposit" icon={<ProfileIcon />} disabled />
          <Button type={type} title="Deposit" loading />
          <Button type={type} title="Deposit" loading disabled loadingText="Пожалуйста, подождите" />
          <Button type={type} title={LONG} />
        </State>
      ))}
      <State name="Gradient; disabled without it" style={styles.column}>
        <Button title="Play" gradient={GRADIENT} />
        <Button title="Play" gradient={GRADIENT} disabled />
      </State>
      <State name="Icon alone" style={styles.row}>
        <Button type={ButtonType.Main} icon={<ProfileIcon />} accessibilityLabel="Profile" />
        <Button type={ButtonType.Secondary} icon={<ProfileIcon />} accessibilityLabel="Profile" />
      </State>
      <State name="Dashed link, disabled" style={styles.column}>
        <Button type={ButtonType.Link} underlineStyle="dashed" title="Wróć do wszystkich ofert" />
        <Button type={ButtonType.Link} underlineStyle="dashed" title="Wróć do wszystkich ofert" disabled />
      </State>
    </>
  ),
};

const styles = StyleSheet.create({ column: { gap: 8 }, row: { flexDirection: 'row', gap: 8 } });
