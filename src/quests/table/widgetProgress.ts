/*
 * Turns a quest's progress into a percentage of at most 100, and rounds percentages for display.
 */
import { getPercentage } from '@/utils/money';
import type { Quest } from '../questsRecords';

export const percentageOf = (quest?: Quest): number =>
  Math.min(100, getPercentage(quest?.progress?.value || 0, quest?.progress?.total));

/**
 * 58 gives 60, and 54 gives 50.
 */
export const roundToTen = (percentage: number): number => Math.round(percentage / 10) * 10;
