/** Who is signed in; 0 and an empty code until the server has told. */
export class UserInfo {
  private static userInfoInstance?: UserInfo;

  private userId = 0;
  private referralCode = '';

  static getInstance(): UserInfo {
    UserInfo.userInfoInstance ??= new UserInfo();
    return UserInfo.userInfoInstance;
  }

  setUserId(userId = 0): void {
    this.userId = userId;
  }

  getUserId(): number {
    return this.userId;
  }

  setReferralCode(referralCode = ''): void {
    this.referralCode = referralCode;
  }

  getReferralCode(): string {
    return this.referralCode;
  }
}
