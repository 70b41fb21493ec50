interface Timed {
  baseTime?: number;
  currentTimer?: { baseTime: number };
  /** A moment by the server's clock. */
  startTime?: number;
}

/**
 * Tells how late messages arrive. The clocks of the phone and of the server differ by an unknown
 * time, so every message is measured against the fastest one. Once a question has been answered, the
 * way of a question counts as well: a move in the last second that shows must still reach the server.
 */
export class Punctuality {
  private fastest = Number.POSITIVE_INFINITY;
  private hasAnswer = false;

  /**
   * Durations count from the moment of sending: takes off what was over on arrival. Moments are told by
   * the phone's clock from here on.
   */
  correct<Message extends object>(message: Message, sentAt: number, askedAt?: number): Message {
    const late = this.lateness(sentAt, askedAt);
    const { baseTime, currentTimer, startTime } = message as Timed;
    if (startTime) return { ...message, startTime: Number(startTime) + this.fastest };
    if (late === 0 || (!baseTime && !currentTimer)) return message;
    // Nothing left would mean that there is no timer at all.
    const left = (duration: number) => duration && Math.max(1, duration - late);
    return {
      ...message,
      ...(baseTime && { baseTime: left(baseTime) }),
      ...(currentTimer && {
        currentTimer: { ...currentTimer, baseTime: left(currentTimer.baseTime) },
      }),
    };
  }

  private lateness(sentAt: number, askedAt = Number.NEGATIVE_INFINITY): number {
    const trip = Date.now() - sentAt;
    // No answer is later than its question is old. That shows when a clock has been put right.
    const least = askedAt - sentAt;
    const isFirstAnswer = !this.hasAnswer && Number.isFinite(askedAt);
    this.hasAnswer ||= isFirstAnswer;
    this.fastest = isFirstAnswer ? least : Math.min(trip, Math.max(this.fastest, least));
    return trip - this.fastest;
  }
}
