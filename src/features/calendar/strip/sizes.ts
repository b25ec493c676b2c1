export const TITLE_HEIGHT = 44;
export const WEEKDAYS_HEIGHT = 26;
export const WEEK_HEIGHT = 46;
export const KNOB_HEIGHT = 22;
export const SIDE_PADDING = 10;

export const CLOSED_HEIGHT = TITLE_HEIGHT + WEEKDAYS_HEIGHT + WEEK_HEIGHT + KNOB_HEIGHT;
