import addTableBtnAnimation from '@/assets/animations/addTableBtnAnimation.json';
import scoreboardConfetti from '@/assets/animations/scoreboardConfetti.json';

/** What the game table plays when a deal is won and when another game is suggested. */
export const lottieAnimations = { scoreboardConfetti, addTableBtnAnimation } as const;
