export const PowerStationList = (_: { navigation: unknown }) => null;
