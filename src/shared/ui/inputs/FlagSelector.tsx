import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AppConfig } from '@/shared/config';
import { useTranslation } from '@/shared/i18n';
import { COUNTRY_DATA, type Country, defaultCountryData } from '@/shared/lib/countries';
import { Dropdown } from '../dropdown';
import { COLORS, Typography } from '../theme';
import { flagBox } from './DefaultCountry';

type Props = {
  /** Called with the country that the player picks, or that belongs to the device's network address. */
  onChange: (code: string) => void;
};

/**
 * All countries by their flags. The country of the device's network address is selected until the player picks one.
 */
export function FlagSelector({ onChange }: Props) {
  const { t } = useTranslation('withdrawalRequestScreen');
  const isLookedUp = !!AppConfig.IP_COUNTRY_LOOKUP_URL;
  const [code, setCode] = useState(isLookedUp ? undefined : defaultCountryData.code);
  const isPicked = useRef(false);
  const selected = COUNTRY_DATA.find((country) => country.code === code);

  useEffect(() => {
    if (!isLookedUp) return;
    let isCurrent = true;
    lookUpCountry()
      .then((country) => {
        if (!country || !isCurrent || isPicked.current) return;
        setCode(country);
        onChange(country);
      })
      .catch((error: unknown) => console.info('The country of this network is unknown:', error));
    return () => {
      isCurrent = false;
    };
  }, [isLookedUp, onChange]);

  return (
    <Dropdown
      items={COUNTRY_DATA}
      keyOf={(country) => country.code}
      selectedKey={code}
      onSelect={(country) => {
        isPicked.current = true;
        setCode(country.code);
        onChange(country.code);
      }}
      renderItem={(country) => <FlagItem item={country} />}
      rowHeight={44}
      label={selected ? `${t('form.country')}: ${selected.name}` : t('form.country')}
      style={[flagBox, styles.box]}
    >
      <Text style={styles.flag}>{selected?.flag}</Text>
    </Dropdown>
  );
}

async function lookUpCountry(): Promise<string | undefined> {
  const answer: unknown = await (await fetch(AppConfig.IP_COUNTRY_LOOKUP_URL)).json();
  const isFound = typeof answer === 'object' && answer !== null && 'country' in answer;
  return isFound && typeof answer.country === 'string' ? answer.country : undefined;
}

const FlagItem = ({ item }: { item: Country }) => (
  <View style={styles.item}>
    <Text style={styles.itemText}>{item.flag}</Text>
    <Text style={styles.itemText}>{item.name}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: { justifyContent: 'space-between', paddingHorizontal: 8 },
  flag: { ...Typography.ButtonSmallRegular, fontSize: 24, lineHeight: 30, color: COLORS.Text.Tertiary },
  item: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  itemText: { ...Typography.ButtonSmallSemibold, color: COLORS.Text.Primary },
});
