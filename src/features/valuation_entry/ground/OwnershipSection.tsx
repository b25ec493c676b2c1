import { StyleSheet, View } from 'react-native';
import { sharedStyles, Text } from '@/components';
import { comparableDuplexListAlternative } from '@/core/options';
import type { TextKey } from '@/locales';
import { ChoiceField, type FormProps, FormSection, NumberField, useValues } from '../form';
import { type Deed, LEAST_OWNED, LEAST_TOTAL, type Shares, settledShares, sharesOf } from './deed';

interface ShareFieldsProps extends FormProps<Deed> {
  /** Shows the two shares one below the other, and not as a fraction. */
  isStacked?: boolean;
}

function ShareFields({ form, isStacked }: ShareFieldsProps) {
  const share = (name: keyof Shares, least: number) => ({
    form,
    name,
    titleLines: isStacked ? undefined : 1,
    bounds: { min: least },
    // An empty share does not count as missing, because it gets the lowest allowed value when the typing ends.
    isRequired: (deed: Deed) => deed[name] !== '',
    onChangeEnd: () => form.set(settledShares(form.get(), name)),
  });
  const owned = <NumberField {...share('ownedShareArea', LEAST_OWNED)} title="val_share_numerator" />;
  const total = <NumberField {...share('totalShareArea', LEAST_TOTAL)} title="val_share_denominator" />;

  if (isStacked) {
    return (
      <>
        {owned}
        {total}
      </>
    );
  }

  return (
    <View style={styles.fraction}>
      <View style={sharedStyles.flex1}>{owned}</View>
      <Text aria-hidden size={20} style={styles.slash}>
        /
      </Text>
      <View style={sharedStyles.flex1}>{total}</View>
    </View>
  );
}

interface OwnershipSectionProps extends ShareFieldsProps {
  /** The title of the choice. */
  title?: TextKey;
  /** Marks the choice as required. @default true */
  isRequired?: boolean;
}

/** Asks whether the deed is shared and, if so, for the share that is owned. */
export function OwnershipSection({
  title = 'step3_isshare_label',
  isRequired = true,
  ...shares
}: OwnershipSectionProps) {
  const { form } = shares;
  const { sharedTitleDeed } = useValues(form);

  return (
    <FormSection title="ownership_status" infoKey="ownershipStatus">
      <ChoiceField
        form={form}
        name="sharedTitleDeed"
        title={title}
        options={comparableDuplexListAlternative}
        isRequired={isRequired}
        onChange={() => form.set(sharesOf(form.get()))}
      />
      {sharedTitleDeed && <ShareFields {...shares} />}
    </FormSection>
  );
}

const styles = StyleSheet.create({
  fraction: { flexDirection: 'row', alignItems: 'flex-start', gap: 6 },
  // Places the slash level with the two boxes, which have titles above them.
  slash: { marginTop: 38 },
});
