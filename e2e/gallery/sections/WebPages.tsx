import { useState } from 'react';
import { Button, SupportModal, Text, View, WebViewModal } from '@/components';
import { settings } from '@/core/settings';

export default function WebPages() {
  const [open, setOpen] = useState<'support' | 'terms'>();
  const [hasConsented, setHasConsented] = useState(false);
  const close = () => setOpen(undefined);

  return (
    <View style={{ padding: 16, gap: 10 }}>
      <Button onPress={() => setOpen('support')}>Open support</Button>
      <Button onPress={() => setOpen('terms')}>Open terms</Button>
      <Text>{hasConsented ? 'Consent given' : 'No consent'}</Text>
      <SupportModal type={open === 'support' ? 'support' : null} onClose={close} />
      <WebViewModal
        isVisible={open === 'terms'}
        setIsModalVisible={close}
        url={`${settings.websiteUrl}/terms`}
        setUrl={close}
        isShowCheckbox
        isCheckboxChecked={hasConsented}
        setIsCheckboxChecked={setHasConsented}
      />
    </View>
  );
}
