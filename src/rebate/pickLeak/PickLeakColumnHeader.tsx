const columns = ['商品图', '商品标题', '优惠信息', '到手价', '购买']

/** Says what stands in the columns of the list; the titles of goods have twice the width. */
export function PickLeakColumnHeader() {
  return (
    <div className="flex h-12 items-stretch divide-x-[0.5px] divide-white/40 bg-[#538f45] text-white text-xs">
      {columns.map((name) => (
        <span key={name} className="grid flex-1 place-items-center nth-2:flex-2">
          {name}
        </span>
      ))}
    </div>
  )
}
