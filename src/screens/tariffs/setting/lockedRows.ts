import type { useSettingsPage } from '@/components/settings/useSettingsPage';

type Rows = Pick<ReturnType<typeof useSettingsPage>, 'rowOf'>;

/** Rows of settings that can't be changed while they are being saved. */
export const lockedRows = <Page extends Rows>(page: Page, isLocked: boolean): Page => ({
  ...page,
  rowOf: (code) => {
    const row = page.rowOf(code);
    return { ...row, isDisabled: row.isDisabled || isLocked };
  },
});
