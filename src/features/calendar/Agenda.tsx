import { StyleSheet, View } from 'react-native';
import { Calendar } from './Calendar';

/** The agenda in the CRM hub. It is moved up a little, closer to the row of sub-tabs. */
export function Agenda() {
  return (
    <View style={styles.page}>
      <Calendar mode="calendar" />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, marginTop: -10 } });
