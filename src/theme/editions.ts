import { legacyGuests as guests, editions as table } from './editions.json';

export interface EditionColors {
  /** Accent colour of texts; `buttonColor` is the brand colour. */
  fontTheme: string;
  buttonColor: string;
  buttonDisableColor: string;
  selectSiteBgColor: string;
  /** Of the lines between an inverter and what is around it, where it is not `buttonColor`. */
  flowColor?: string;
  /** Of a chosen card's texts, where `buttonColor` is too light for words. */
  chosenTextColor?: string;
  menuSelectedColor?: string;
  primaryColor?: string;
}

/** What both interfaces take over as it stands. */
export interface EditionData {
  /** There is a server for each region. */
  haveSite: boolean;
  showDownLoad: boolean;
  chargingButtonisGradient: boolean;
  liquid: { circle: boolean; circleBg: string; circleTextShadow: string };
  addDeviceImage: boolean;
}

interface Edition extends EditionData {
  /** Of its pages on the web host; names its example hosts too. */
  folder: string;
  appName: string;
  /** In the order in which they are offered. */
  languages: string[];
  colors: EditionColors;
  /** The portal has "one" web host, or one for each site area: "byArea". */
  hosts: string;
  officialWebsite: boolean;
  /** Names of `has.ts`. */
  features: string[];
  /** Only what the legacy interface shows otherwise than the current one. */
  legacy?: {
    colors?: { buttonColor?: string; buttonDisabledColor?: string; fontBtnDisabled?: string };
    officialWebsite?: boolean;
  };
}

/** Every edition by its key. The compiler names here what an entry of editions.json lacks. */
export const editions: Readonly<Record<string, Edition>> = table;

/**
 * Application ids that the legacy interface was not made for, each with the edition whose colours they wear there; the
 * server names their region.
 */
export const legacyGuests: Readonly<Partial<Record<string, string>>> = guests;
