import { StyleSheet } from 'react-native';

const column = { width: '100%', maxWidth: 400, alignSelf: 'center' } as const;

/** Layout only: the screens give the colours. */
export const loginStyles = StyleSheet.create({
  column,
  loginPageContainer: { ...column, marginTop: 30, gap: 20 },
  logoContainer: { alignSelf: 'center', marginVertical: 20 },
  loginContainer: { ...column, gap: 10, padding: 10, borderWidth: 0.5, borderRadius: 20 },
  bottomContainer: { ...column, flexGrow: 1, gap: 20 },
  socialCards: { ...column, gap: 10 },
  socialCardContainer: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 5,
    borderRadius: 16,
    borderWidth: 0.5,
  },
  socialCardLogoContainer: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  socialCardLogo: { width: 18, height: 18 },
  socialCardText: { flex: 1, flexDirection: 'row', justifyContent: 'center', gap: 8, marginRight: 40 },
  orContainer: { ...column, flexDirection: 'row', alignItems: 'center', gap: 10 },
});
