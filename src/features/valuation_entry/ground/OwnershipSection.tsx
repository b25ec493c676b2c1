import { StyleSheet, View } from 'react-native';
import { sharedStyles, Text } from '@/components';
import { comparableDuplexListAlternative } from '@/core/options';
import type { TextKey } from '@/locales';
import { ChoiceField, type FormProps, FormSection, NumberField, useValues } from '../form';
import { type Deed, LEAST_OWNED, LEAST_TOTAL, sharesOf, valueChangeOwned, valueChangeTotal } from './deed';

interface ShareFieldsProps extends FormProps<Deed> {
  /** The two shares stand one below the other, not as a fraction. */
  isStacked?: boolean;
  /** The total is the owned share's maximum. */
  isOwnedCapped?: boolean;
}

function ShareFields({ form, isStacked, isOwnedCapped }: ShareFieldsProps) {
  const titleLines = isStacked ? undefined : 1;
  const owned = (
    <NumberField
      form={form}
      name="ownedShareArea"
      title="val_share_numerator"
      titleLines={titleLines}
      isRequired
      bounds={(deed) => ({ min: LEAST_OWNED, max: isOwnedCapped ? Number(deed.totalShareArea) : undefined })}
      onChange={(text) => form.set(valueChangeOwned(text, form.get()))}
    />
  );
  const total = (
    <NumberField
      form={form}
      name="totalShareArea"
      title="val_share_denominator"
      titleLines={titleLines}
      isRequired
      bounds={{ min: LEAST_TOTAL }}
      onChange={(text) => form.set(valueChangeTotal(text, form.get()))}
    />
  );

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
  /** Of the choice. */
  title?: TextKey;
  /** Marks the choice. @default true */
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
  // Level with the two boxes, below their titles.
  slash: { marginTop: 38 },
});
