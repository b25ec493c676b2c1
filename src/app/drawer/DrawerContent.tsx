import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Divider, Icon, LateUser, TouchableOpacity, View } from '@/components';
import {
  useConsultancyRequestsContext,
  useLanguageContext,
  useNotificationContext,
  useThemeContext,
  useUserContext,
} from '@/contexts';
import { getHistory } from '@/core/domain/account';
import { navigate } from '@/core/navigation';
import { AssistantEntries } from './AssistantEntries';
import { DrawerItem } from './DrawerItem';
import { User } from './User';

export function DrawerContent() {
  const { t } = useLanguageContext();
  const { colors } = useThemeContext();
  const insets = useSafeAreaInsets();
  const { user, isVisitor, setHistory } = useUserContext();
  const { notificationCount } = useNotificationContext();
  const { hasConsultancyRequests, unresolvedConsultancyCount, fetchConsultancyRequests } =
    useConsultancyRequestsContext();

  const userId = user?.information.id.value;
  const readHistory = useEffectEvent(() => getHistory(user, setHistory));
  useEffect(() => {
    if (userId) void readHistory();
  }, [userId]);
  useEffect(() => {
    // This runs for visitors too, because they may have sent requests. It runs again after a sign-in or a sign-out.
    void fetchConsultancyRequests();
  }, [fetchConsultancyRequests]);

  return (
    <View testID="drawer" style={[styles.panel, { paddingTop: insets.top + 20, paddingLeft: insets.left + 8 }]}>
      <View style={styles.top}>
        <TouchableOpacity aria-label={t.locale.n_homepage} onPress={() => navigate('Home')} style={styles.logo}>
          <Icon name="tavorin-full" size={30} color={colors.tavorinRed} />
        </TouchableOpacity>
        {user && <User information={user.information} />}
        <LateUser isCompact style={styles.lateUser} />
        {isVisitor && (
          <DrawerItem
            iconName="arrow-right-to-bracket"
            label={`${t.locale.n_register} / ${t.locale.a_giris2}`}
            onPress={() => navigate('Login')}
          />
        )}
      </View>
      <Separator />

      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.entries, { paddingBottom: insets.bottom + 16 }]}
      >
        <DrawerItem
          iconName="bell"
          label={t.locale.notifications}
          notificationCount={notificationCount}
          onPress={() => navigate('NotificationList')}
        />
        {hasConsultancyRequests && (
          <DrawerItem
            iconName="ticket"
            label={t.locale.requests}
            notificationCount={unresolvedConsultancyCount}
            onPress={() => navigate('ConsultancyRequests')}
          />
        )}
        {user && <DrawerItem iconName="heart" label={t.locale.favorites} onPress={() => navigate('Favorites')} />}
        {hasConsultancyRequests && <Separator />}

        <DrawerItem iconName="announcement" label={t.locale.announcements} onPress={() => navigate('Announcement')} />
        <DrawerItem iconName="newspaper" label={t.locale.n_blog} onPress={() => navigate('Blog')} />
        <Separator />

        <DrawerItem
          iconName="shopping"
          label={t.locale.valuation_and_report}
          onPress={() => navigate('PackagesReport')}
        />
        <DrawerItem iconName="settings" label={t.locale.n_account} onPress={() => navigate('Settings')} />
        <Separator />

        <AssistantEntries />
      </ScrollView>
    </View>
  );
}

function Separator() {
  const { colors } = useThemeContext();
  return <Divider color={colors.borderTab} style={styles.separator} />;
}

const styles = StyleSheet.create({
  panel: { flex: 1, paddingRight: 8 },
  top: { gap: 20, paddingBottom: 14 },
  logo: { alignSelf: 'flex-start', marginLeft: 14 },
  lateUser: { marginVertical: 0, marginHorizontal: 12 },
  entries: { gap: 10, paddingTop: 10 },
  separator: { width: 'auto', marginHorizontal: 12 },
});
