/** The colours of dialogs that look like the system's own. They follow the system's look, not the app's palette. */
export const systemColors = {
  light: { surface: '#FFFFFF', text: '#1C1B1F', hint: '#6F6A75', action: '#0A60D0', destructive: '#B3261E' },
  dark: { surface: '#2B2930', text: '#E6E0E9', hint: '#A8A2AE', action: '#8AB4F8', destructive: '#F2B8B5' },
  scrim: '#00000066',
};
