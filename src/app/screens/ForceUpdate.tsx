import { Button } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { safeOpenURL } from '@/core/links';
import { getStorePageUrl } from '@/core/prompts';
import { FullScreenNotice } from './FullScreenNotice';

export function ForceUpdate() {
  const { t } = useLanguageContext();
  const { colors } = useThemeContext();

  return (
    <FullScreenNotice icon="download" color={colors.tavorinRed} message={t.locale.not_using_latest}>
      <Button type="primary" onPress={() => safeOpenURL(t, getStorePageUrl())}>
        {t.locale.opport_add_new_data}
      </Button>
    </FullScreenNotice>
  );
}
