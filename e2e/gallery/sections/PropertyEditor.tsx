/*
 * Opens PropertyModal on a stored property and counts how often it reports a revaluation. Mounting
 * starts two independent loads, one for the account and one for the property, and the page stays
 * empty until both have delivered. The count lives outside the modal, so closing the modal keeps
 * it.
 */
import { useEffect, useState } from 'react';
import { FlashMessageHost } from '@/app/FlashMessageHost';
import { Button, Text, View } from '@/components';
import { useUserContext } from '@/contexts';
import { updateUser } from '@/core/account';
import type { PropertyRecord } from '@/core/records/property';
import { getStorageItem } from '@/core/storage';
import { PropertyModal } from '@/features/valuation_entry';

/** Edits the property that is stored under "galleryProperty", as the signed-in user. */
export default function PropertyEditor() {
  const { user, setUser } = useUserContext();
  const [property, setProperty] = useState<PropertyRecord>();
  const [isVisible, setIsVisible] = useState(false);
  const [revaluations, setRevaluations] = useState(0);

  useEffect(() => {
    void updateUser(setUser);
    // Storage holds the record as JSON text. When nothing is stored, the parse is skipped and the
    // property stays undefined, which keeps the page empty.
    void getStorageItem('galleryProperty').then((json) => json && setProperty(JSON.parse(json)));
  }, [setUser]);

  // Guarantees that the modal gets a defined property. It has to follow the hooks, which must run
  // on every render.
  if (!user || !property) return null;
  return (
    <View style={{ flex: 1, padding: 20, gap: 20 }}>
      <Button onPress={() => setIsVisible(true)}>Edit property</Button>
      <Text>{`Revaluations: ${revaluations}`}</Text>
      <PropertyModal
        isVisible={isVisible}
        onClose={() => setIsVisible(false)}
        immovableData={property}
        isTryAgain
        onRevalued={() => setRevaluations(revaluations + 1)}
      />
      <FlashMessageHost />
    </View>
  );
}
