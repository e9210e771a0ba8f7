// Half a page is 320 wide. The toolkit hands such texts on to the browser.
export const besidePage = 'max(0px, 50vw - 320px)' as unknown as number;
export const acrossWindow = 'min(0px, 320px - 50vw)' as unknown as number;
