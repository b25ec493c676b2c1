import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { sharedStyles, Text } from '@/components';
import { comparableDuplexListAlternative } from '@/core/options';
import type { TextKey } from '@/locales';
import { ChoiceField, type Form, type FormProps, FormSection, NumberField, useValues } from '../form';
import { type Deed, LEAST_OWNED, LEAST_TOTAL, settledShares, sharesOf } from './deed';

interface ShareFieldsProps extends FormProps<Deed> {
  /** The two shares stand one below the other, not as a fraction. */
  isStacked?: boolean;
  /** The total is the owned share's maximum. */
  isOwnedCapped?: boolean;
}

const settle = (form: Form<Deed>) => form.set({ ...settledShares(form.get()), typedShare: undefined });

function ShareFields({ form, isStacked, isOwnedCapped }: ShareFieldsProps) {
  // A field that leaves with its step reports no end of the typing.
  useEffect(() => () => settle(form), [form]);

  const share = (name: NonNullable<Deed['typedShare']>) => ({
    form,
    name,
    titleLines: isStacked ? undefined : 1,
    // An emptied share is not missing: it settles at its least value.
    isRequired: (deed: Deed) => deed[name] !== '',
    onChange: () => form.set({ typedShare: name }),
    onChangeEnd: () => settle(form),
  });
  const ownedBounds = ({ typedShare, totalShareArea }: Deed) => ({
    min: LEAST_OWNED,
    max: isOwnedCapped && !typedShare ? Number(totalShareArea) : undefined,
  });

  const owned = <NumberField {...share('ownedShareArea')} title="val_share_numerator" bounds={ownedBounds} />;
  const total = (
    <NumberField {...share('totalShareArea')} title="val_share_denominator" bounds={{ min: LEAST_TOTAL }} />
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
