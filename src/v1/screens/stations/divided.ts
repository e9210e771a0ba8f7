import type { IdV1 } from '@/core/navigation/params/v1/records';

type Figure = IdV1 | null | undefined;

const numberOf = (figure: Figure) => (figure === '' || figure === null ? Number.NaN : Number(figure));

/**
 * A sum of energy in kWh, how much of it was used on site and what is left, with their shares in percent. Large ones are
 * told in MWh; what is not known is left out.
 */
export function divided(sum: Figure, own: Figure, rest: Figure) {
  const [whole, part, other] = [sum, own, rest].map(numberOf);
  const size = whole >= 1000 ? 1000 : 1;
  const told = (value: number) => (Number.isNaN(value) ? undefined : value.toFixed(2));
  // Nothing has no parts.
  const percent = whole === 0 ? 0 : (part / whole) * 100;
  return {
    unit: size > 1 ? 'MWh' : 'kWh',
    sum: told(whole / size),
    own: { value: told(part / size), percent: told(percent) },
    rest: { value: told(other / size), percent: told(whole === 0 ? 0 : 100 - percent) },
  };
}
