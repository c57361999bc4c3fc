import type { FieldValues } from 'react-hook-form';
import { useTranslation } from '@/shared/i18n';
import { PlusSquareIcon } from '../icons';
import { ClearButton } from './FieldButton';
import { Input } from './Input';
import { type FormField, useTextField } from './useTextField';

type Props<Form extends FieldValues> = FormField<Form> & {
  header?: string;
  footer?: string;
  placeholder?: string;
  disabled?: boolean;
};

export function PromoInput<Form extends FieldValues>({
  control,
  name,
  header,
  footer,
  placeholder,
  disabled,
}: Props<Form>) {
  const { t } = useTranslation('promoInput');
  const { value, onChange, ...field } = useTextField({ control, name });
  return (
    <Input
      {...field}
      value={value}
      onChangeText={onChange}
      header={header ?? t('promoHeader')}
      footerText={footer ?? t('promoFooter')}
      placeholder={placeholder ?? t('promoPlaceholder')}
      disabled={disabled}
      autoCapitalize="none"
      autoCorrect={false}
      leftIconComponent={<PlusSquareIcon />}
      rightIconComponent={value ? <ClearButton onPress={() => onChange('')} /> : undefined}
    />
  );
}
