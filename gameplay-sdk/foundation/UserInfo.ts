/** Who plays. The ids are 0 until the SDK has started with a player's profile. */
export class UserInfo {
  private static instance?: UserInfo;

  userId = 0;
  private brandId = 0;
  private orgId = '';

  static getInstance(): UserInfo {
    UserInfo.instance ??= new UserInfo();
    return UserInfo.instance;
  }

  setUserId(userId = 0) {
    this.userId = userId;
  }

  setBrandId(brandId = 0) {
    this.brandId = brandId;
  }

  setOrgId(orgId = '') {
    this.orgId = orgId;
  }

  getUserId(): number {
    return this.userId;
  }

  getBrandId(): number {
    return this.brandId;
  }

  getOrgId(): string {
    return this.orgId;
  }
}
