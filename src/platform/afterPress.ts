/** Runs at once: on the phone a press leaves the text field as it is. */
export const afterPress = (run: () => void): void => run();
