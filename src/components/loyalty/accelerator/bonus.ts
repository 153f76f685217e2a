/** What a promotion gives on top. */
export enum BonusTypes {
  BONUS_POINTS = 'bonusPoints',
  POINTS_MULTIPLIER = 'pointsMultiplier',
}

export const getBonusType = ({ bonusPoints }: { bonusPoints: number }): BonusTypes =>
  bonusPoints ? BonusTypes.BONUS_POINTS : BonusTypes.POINTS_MULTIPLIER;

/** Short enough for a badge: "1.5K". */
export const parseBonusPoints = (points: number): string =>
  points < 1000 ? String(points) : `${Number((points / 1000).toFixed(1))}K`;

/** "+500" or "2x". */
export const formatBonus = (bonus: { bonusPoints: number; pointsMultiplier: number }): string =>
  getBonusType(bonus) === BonusTypes.BONUS_POINTS
    ? `+${parseBonusPoints(bonus.bonusPoints)}`
    : `${bonus.pointsMultiplier}x`;
