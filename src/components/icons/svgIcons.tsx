/*
 * Draws the app's icons as SVG, with path, colour and size fixed in each component so that callers
 * place them without props; IconSuccess alone accepts a size. Each one hands path data from
 * svgPaths to Drawing, which scales it to the wanted size and fills it with one colour. Icons with
 * a second path pass it as the tone, which lies faintly under the outline. Nothing here holds
 * state or handles a press, so a control around an icon has to supply both the press and the
 * spoken label.
 */
import Svg, { Path } from 'react-native-svg';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { svgPaths } from './svgPaths';

/**
 * Read once when the module loads, while the appTheme colours below are read at each render.
 * IconDeviceWait, IconWarn and IconWeatherIcon1 share it.
 */
const ORANGE = ink.warning;

interface Props {
  /**
   * Used for width and height alike, since the drawings are square.
   */
  size: number;
  /**
   * Set on the Svg and inherited by both paths, so an icon has a single colour.
   */
  color: string;
  /**
   * Path data in the 256 by 256 units of the viewBox; a path made for another grid would come out
   * at the wrong scale or place.
   */
  outline: string;
  /** The area that is tinted beneath the outline. */
  tone?: string;
}

/**
 * The viewBox maps 256 units onto size: a part 64 units wide comes out 7 wide at size 28 and 10
 * wide at size 40. The tone is painted first because later paths cover earlier ones, and its
 * opacity of 0.2 lets the same colour serve as a tint. aria-hidden keeps the graphic away from
 * screen readers.
 */
function Drawing({ size, color, outline, tone }: Props) {
  return (
    <Svg width={size} height={size} viewBox="0 0 256 256" fill={color} aria-hidden>
      {tone && <Path d={tone} opacity={0.2} />}
      <Path d={outline} />
    </Svg>
  );
}

/**
 * Resting and active icons come in pairs of equal size, so swapping them moves nothing around
 * them. The active one changes the path to its filled counterpart as well as the colour, so the
 * difference doesn't rest on colour alone.
 */
export const IconHome = () => <Drawing size={28} color={appTheme.iconColor} outline={svgPaths.houseLine} />;
export const IconHomeActive = () => <Drawing size={28} color={appTheme.buttonColor} outline={svgPaths.houseLineFill} />;
export const IconOverview = () => <Drawing size={28} color={appTheme.iconColor} outline={svgPaths.chartPieSlice} />;
export const IconOverviewActive = () => (
  <Drawing size={28} color={appTheme.buttonColor} outline={svgPaths.chartPieSliceFill} />
);
export const IconPastRecord = () => <Drawing size={28} color={appTheme.iconColor} outline={svgPaths.clock} />;
export const IconPastRecordActive = () => (
  <Drawing size={28} color={appTheme.buttonColor} outline={svgPaths.clockFill} />
);
export const IconSettings = () => <Drawing size={28} color={appTheme.iconColor} outline={svgPaths.gearSix} />;
export const IconSettingsActive = () => (
  <Drawing size={28} color={appTheme.buttonColor} outline={svgPaths.gearSixFill} />
);
/**
 * An outline and its tone must come from the same drawing, here chartBar and chartBarTone, or the
 * tinted area won't sit beneath the lines.
 */
export const HomeIconAllNum = () => (
  <Drawing size={40} color={appTheme.buttonColor} outline={svgPaths.chartBar} tone={svgPaths.chartBarTone} />
);
export const HomeIconMonthNum = () => (
  <Drawing size={40} color={appTheme.buttonColor} outline={svgPaths.calendarDots} tone={svgPaths.calendarDotsTone} />
);
export const HomeIconTodayNum = () => (
  <Drawing size={40} color={appTheme.buttonColor} outline={svgPaths.sunHorizon} tone={svgPaths.sunHorizonTone} />
);
export const HomeIconPowerStationTotal = () => (
  <Drawing size={40} color={appTheme.buttonColor} outline={svgPaths.solarRoof} tone={svgPaths.solarRoofTone} />
);
/**
 * Here and in the next two icons the colour goes with the shape: successColor with checkCircle,
 * iconColor with cloudSlash, errorTextColor with warning. Change them together, or shape and
 * colour will tell different things.
 */
export const HomeIconInLine = () => (
  <Drawing size={40} color={appTheme.successColor} outline={svgPaths.checkCircle} tone={svgPaths.checkCircleTone} />
);
export const HomeIconOffLine = () => (
  <Drawing size={40} color={appTheme.iconColor} outline={svgPaths.cloudSlash} tone={svgPaths.cloudSlashTone} />
);
export const HomeIconFaulty = () => (
  <Drawing size={40} color={appTheme.errorTextColor} outline={svgPaths.warning} tone={svgPaths.warningTone} />
);
export const HomeIconSystemCapacity = () => (
  <Drawing size={40} color={appTheme.buttonColor} outline={svgPaths.speedometer} tone={svgPaths.speedometerTone} />
);
export const HomeIconBatteryCapacity = () => (
  <Drawing size={40} color={appTheme.buttonColor} outline={svgPaths.batteryHigh} tone={svgPaths.batteryHighTone} />
);
/**
 * Neither this icon nor HomeIconSaveCoal passes a tone, so Drawing skips the tinted path and
 * paints the outline alone.
 */
export const HomeIconCO2 = () => <Drawing size={40} color={appTheme.successColor} outline={svgPaths.co2} />;
export const HomeIconSaveCoal = () => <Drawing size={40} color={appTheme.successColor} outline={svgPaths.coal} />;
export const HomeIconTreePlanting = () => (
  <Drawing size={40} color={appTheme.successColor} outline={svgPaths.tree} tone={svgPaths.treeTone} />
);
export const IconAdd = () => <Drawing size={24} color={appTheme.buttonColor} outline={svgPaths.plusCircle} />;
export const IconEdit = () => <Drawing size={24} color={appTheme.buttonColor} outline={svgPaths.pencilSimpleLine} />;
/**
 * Shares its path with IconEdit and differs only in colour, so a change to pencilSimpleLine shows
 * in both. IconDelete and IconDeleteBlack share trash in the same way.
 */
export const IconEditBlack = () => (
  <Drawing size={24} color={appTheme.blackColor} outline={svgPaths.pencilSimpleLine} />
);
export const IconDelete = () => <Drawing size={24} color={appTheme.buttonColor} outline={svgPaths.trash} />;
export const IconDeleteBlack = () => <Drawing size={24} color={appTheme.blackColor} outline={svgPaths.trash} />;
export const IconChange = () => <Drawing size={24} color={appTheme.buttonColor} outline={svgPaths.swap} />;
/**
 * Drawn at 20 where its neighbours use 24, so exchanging it for one of them changes the room it
 * takes.
 */
export const IconSearch = () => <Drawing size={20} color={appTheme.iconColor} outline={svgPaths.magnifyingGlass} />;
export const IconSlider = () => <Drawing size={24} color={appTheme.iconColor} outline={svgPaths.slidersHorizontal} />;
export const IconList = () => <Drawing size={24} color={appTheme.iconColor} outline={svgPaths.list} />;
export const IconChecked = () => <Drawing size={24} color={appTheme.buttonColor} outline={svgPaths.check} />;
export const IconEyesOpen = () => <Drawing size={24} color={appTheme.iconColor} outline={svgPaths.eye} />;
export const IconEyesClose = () => <Drawing size={24} color={appTheme.iconColor} outline={svgPaths.eyeSlash} />;
export const IconLocation = () => <Drawing size={24} color={appTheme.iconColor} outline={svgPaths.mapPin} />;
export const IconLocate = () => <Drawing size={24} color={appTheme.buttonColor} outline={svgPaths.crosshair} />;
/**
 * Uses the filled pin, where IconLocation uses the outlined one, and takes its colour from ink
 * instead of appTheme.
 */
export const IconMapMarker = () => <Drawing size={36} color={ink.error} outline={svgPaths.mapPinFill} />;
export const IconArrowLeft = () => <Drawing size={24} color={appTheme.iconColor} outline={svgPaths.caretLeft} />;
export const IconArrowRight = () => <Drawing size={24} color={appTheme.iconColor} outline={svgPaths.caretRight} />;
export const IconArrowBottom = () => <Drawing size={24} color={appTheme.iconColor} outline={svgPaths.caretDown} />;
export const IconDateLeft = () => <Drawing size={24} color={appTheme.iconColor} outline={svgPaths.caretCircleLeft} />;
export const IconDateRight = () => <Drawing size={24} color={appTheme.iconColor} outline={svgPaths.caretCircleRight} />;
export const IconGreyDate = () => <Drawing size={24} color={appTheme.iconColor} outline={svgPaths.calendarBlank} />;
/**
 * The device icons all measure 28 and each has its own inverter path, so one can replace another
 * without a shift in the layout and can be told apart without its colour.
 */
export const IconDeviceOnline = () => (
  <Drawing size={28} color={appTheme.successColor} outline={svgPaths.inverterCheck} />
);
export const IconDeviceOff = () => <Drawing size={28} color={appTheme.iconColor} outline={svgPaths.inverterMinus} />;
export const IconDeviceFault = () => <Drawing size={28} color={appTheme.errorTextColor} outline={svgPaths.inverterX} />;
export const IconDeviceWait = () => <Drawing size={28} color={ORANGE} outline={svgPaths.inverterPause} />;
export const IconDeviceSetting = () => (
  <Drawing size={28} color={appTheme.buttonColor} outline={svgPaths.inverterGear} />
);
/**
 * Has the same colour as IconDeviceSetting, so only the path separates the two.
 */
export const IconDeviceNibianqi = () => <Drawing size={28} color={appTheme.buttonColor} outline={svgPaths.inverter} />;
/**
 * The default of 48 applies when size is left out or undefined.
 */
export const IconSuccess = ({ size = 48 }) => (
  <Drawing size={size} color={appTheme.successColor} outline={svgPaths.checkCircleFill} />
);
export const IconWarn = () => <Drawing size={48} color={ORANGE} outline={svgPaths.warningCircleFill} />;
export const IconAddSiteSuccess = () => (
  <Drawing size={120} color={appTheme.buttonColor} outline={svgPaths.solarRoofCheck} />
);
export const IconSiteEmpty = () => (
  <Drawing size={120} color={appTheme.iconInactive} outline={svgPaths.solarRoofSearch} />
);
export const IconMaiDianShouYi = () => (
  <Drawing size={40} color={appTheme.buttonColor} outline={svgPaths.coins} tone={svgPaths.coinsTone} />
);
export const IconJieshengdianfei = () => (
  <Drawing size={40} color={appTheme.buttonColor} outline={svgPaths.piggyBank} tone={svgPaths.piggyBankTone} />
);
/**
 * Takes ORANGE, while the two weather icons with a cloud take buttonColor.
 */
export const IconWeatherIcon1 = () => (
  <Drawing size={40} color={ORANGE} outline={svgPaths.sun} tone={svgPaths.sunTone} />
);
export const IconWeatherIcon2 = () => (
  <Drawing size={40} color={appTheme.buttonColor} outline={svgPaths.cloudSun} tone={svgPaths.cloudSunTone} />
);
export const IconWeatherIcon3 = () => (
  <Drawing size={40} color={appTheme.buttonColor} outline={svgPaths.cloudRain} tone={svgPaths.cloudRainTone} />
);
