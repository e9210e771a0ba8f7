interface HelpArticle {
  id: string;
  listTitle: string;
  title: string;
  /** The page for owners, and that for all others where they have one of their own. */
  pages: [forOwners: string, forOthers?: string];
}

/** The help exists in Chinese only. */
export const helpTopics: { cate: string; list: HelpArticle[] }[] = [
  {
    cate: '忘记密码与注册',
    list: [
      { id: '1-1', listTitle: '忘记密码后如何重置？', title: '重置密码', pages: ['resetPwd'] },
      { id: '1-2', listTitle: '如何注册业主账号？', title: '注册业主账号', pages: ['registerOwnerAccount'] },
      { id: '1-3', listTitle: '如何注册经销商账号？', title: '注册经销商账号', pages: ['registerDisAccount'] },
    ],
  },
  {
    cate: '查看电站与设备',
    list: [
      { id: '2-1', listTitle: '如何查看电站？', title: '查看电站', pages: ['ownerViewStation', 'disViewStation'] },
      { id: '2-2', listTitle: '如何查看设备？', title: '查看设备', pages: ['ownerViewDevice', 'disViewDevice'] },
    ],
  },
  {
    cate: '创建电站与设备',
    list: [
      {
        id: '3-1',
        listTitle: '如何添加电站？',
        title: '添加电站',
        pages: ['ownerViewAddStation', 'disViewAddStation'],
      },
    ],
  },
  {
    cate: '账号设置',
    list: [
      { id: '4-1', listTitle: '如何修改账号信息？', title: '修改账号信息', pages: ['editAccountInfo'] },
      { id: '4-2', listTitle: '如何修改账号邮箱？', title: '修改账号邮箱', pages: ['editEmail'] },
      { id: '4-3', listTitle: '如何修改密码？', title: '修改密码', pages: ['editPwd'] },
    ],
  },
  {
    cate: '单位收益设置',
    list: [
      {
        id: '5-1',
        listTitle: '如何设置电站的单位收益？',
        title: '电站单位收益',
        pages: ['ownerStationPrice', 'disStationPrice'],
      },
      { id: '5-2', listTitle: '如何设置账号的单位收益？', title: '账号单位收益', pages: ['setAccountPrice'] },
    ],
  },
];
