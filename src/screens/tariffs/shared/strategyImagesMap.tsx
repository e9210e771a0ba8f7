import { StrategyPicture } from './StrategyPicture';

/** The trigger rules, by their `ctrlType`. */
export const strategyImagesMap = {
  FIXED: { title: 'strategy.fixed', img: <StrategyPicture rule="FIXED" /> },
  PERCENTAGE: { title: 'strategy.percentage', img: <StrategyPicture rule="PERCENTAGE" /> },
  TIME_RANGE: { title: 'strategy.duration', img: <StrategyPicture rule="TIME_RANGE" /> },
} as const;
