import type { ReactNode } from 'react';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { systemColors } from '../systemColors';

interface DialogCardProps {
  title?: string;
  scheme: 'light' | 'dark';
  confirmText: string;
  cancelText: string;
  isDestructive?: boolean;
  onConfirm(): void;
  onCancel(): void;
  children: ReactNode;
}

/** The frame of a dialog that looks like one of the system's own. */
export function DialogCard(props: DialogCardProps) {
  const colors = systemColors[props.scheme];
  const confirmColor = props.isDestructive ? colors.destructive : colors.action;

  return (
    <Modal
      transparent
      animationType="fade"
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={props.onCancel}
    >
      <KeyboardAvoidingView behavior="padding" style={styles.scrim}>
        <View accessibilityViewIsModal style={[styles.card, { backgroundColor: colors.surface }]}>
          {props.title ? (
            <Text accessibilityRole="header" style={[styles.title, { color: colors.text }]}>
              {props.title}
            </Text>
          ) : null}
          {props.children}
          <View style={styles.actions}>
            <Action label={props.cancelText} color={colors.action} onPress={props.onCancel} />
            <Action label={props.confirmText} color={confirmColor} onPress={props.onConfirm} />
          </View>
        </View>
      </KeyboardAvoidingView>
    </Modal>
  );
}

function Action({ label, color, onPress }: { label: string; color: string; onPress(): void }) {
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={label} onPress={() => onPress()} style={styles.action}>
      <Text style={[styles.actionText, { color }]}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  scrim: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: systemColors.scrim },
  card: { width: '92%', maxWidth: 420, gap: 16, padding: 20, borderRadius: 24 },
  title: { fontSize: 20 },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
  action: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 12 },
  actionText: { fontSize: 16, fontWeight: '500' },
});
